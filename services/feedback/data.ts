import { PEOPLE } from '../accounts/samples.ts';
import { DAY } from '../days.ts';
import { Table } from '../table.ts';
import type { World } from '../world.ts';

export type FeedbackRow = {
  id: number;
  /** Missing when it came from somebody who could not sign in. */
  userId?: number;
  email?: string;
  postId?: number;
  content: string;
  /** The administration's answer. */
  reason?: string;
  createdAt: string;
  mediaIds: number[];
};

export const feedbackTables = () => ({ feedbacks: new Table<FeedbackRow>() });

const TOPICS = [
  [
    'Bản đồ tải hơi chậm khi mình ở vùng núi.',
    'Cảm ơn bạn! Phiên bản tới sẽ lưu sẵn bản đồ của tỉnh bạn đang ở.',
  ],
  ['Mong có thêm bộ sticker món ăn miền Trung 🍜'],
  ['Quán cà phê mình góp ý đã đóng cửa, nhờ cập nhật giúp.', 'Chúng tôi đã ẩn địa điểm này. Cảm ơn bạn.'],
  ['Could you add a dark theme for the map?'],
  ['Ảnh đăng lên bị xoay ngang trên máy cũ.', 'Lỗi đã được sửa, bạn thử lại nhé.'],
] as const;

const COUNT = 23;

export function seedFeedback(world: World) {
  for (let index = COUNT; index > 0; index -= 1) {
    const [content, reason] = TOPICS[index % TOPICS.length]!;
    const createdAt = new Date(world.start - index * 4 * DAY).toISOString();
    world.feedbacks.add({ userId: PEOPLE.main, content, reason, createdAt, mediaIds: [] });
  }
}

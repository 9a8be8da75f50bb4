import type { Page } from './html.ts';

/** The terms of use, which the app shows in its language. */
export const terms: Record<string, Page> = {
  vi: {
    language: 'vi',
    title: 'Điều khoản sử dụng',
    description: 'Những điều bạn đồng ý khi dùng Tavuro.',
    sections: [
      {
        heading: '1. Tài khoản của bạn',
        text: 'Hãy dùng thông tin thật và giữ kín mật khẩu. Bạn có thể xoá tài khoản bất cứ lúc nào trong phần cài đặt; yêu cầu xoá được huỷ nếu bạn đăng nhập lại trong vòng 24 giờ.',
      },
      {
        heading: '2. Nội dung bạn đăng',
        text: 'Ảnh, video và bài viết vẫn là của bạn. Bạn cho phép Tavuro hiển thị chúng với những người mà bạn đã chọn. Đừng đăng nội dung của người khác khi chưa được phép.',
      },
      {
        heading: '3. Cư xử với nhau',
        text: 'Không quấy rối, không lừa đảo, không giả mạo người khác. Bài viết, địa điểm hoặc tài khoản vi phạm có thể bị khoá, và bạn luôn có thể gửi phản hồi về quyết định đó.',
      },
      {
        heading: '4. Địa điểm và giá cả',
        text: 'Thông tin địa điểm do cộng đồng đóng góp và có thể đã thay đổi. Hãy kiểm tra lại giờ mở cửa và giá trước khi đi.',
      },
      {
        heading: '5. Vị trí của bạn',
        text: 'Vị trí chỉ được dùng khi bạn mở ứng dụng, để tìm nơi gần bạn và đánh dấu nơi bạn đã đến.',
      },
    ],
  },
  en: {
    language: 'en',
    title: 'Terms of use',
    description: 'What you agree to when you use Tavuro.',
    sections: [
      {
        heading: '1. Your account',
        text: 'Use true information and keep your password to yourself. You can delete your account at any time in the settings; the request is called off when you sign in again within 24 hours.',
      },
      {
        heading: '2. What you post',
        text: 'Your pictures, videos and texts stay yours. You allow Tavuro to show them to the people you have chosen. Do not post what belongs to others without their consent.',
      },
      {
        heading: '3. How we treat each other',
        text: 'No harassment, no fraud, no pretending to be somebody else. Posts, places and accounts that break this may be locked, and you can always ask us to look again.',
      },
      {
        heading: '4. Places and prices',
        text: 'Places are described by the community and may have changed. Check opening hours and prices before you go.',
      },
      {
        heading: '5. Your position',
        text: 'Your position is used only while the app is open, to find places near you and to mark where you have been.',
      },
    ],
  },
};

import type { Express } from 'express';
import { text } from '../text.ts';
import type { World } from '../world.ts';
import { renderPage, type Page } from './html.ts';

/** Pages that messages and posts link to; a third one, "broken", always fails. */
const pages: Record<string, Omit<Page, 'image' | 'language'> & { picture?: string }> = {
  'with-picture': {
    title: '12 bãi biển đẹp nhất miền Trung',
    description: 'Từ Lăng Cô đến Quy Nhơn, những bãi biển nên đến ít nhất một lần.',
    picture: 'beach-day',
    sections: [{ text: 'Mùa đẹp nhất là từ tháng 3 đến tháng 8, khi biển êm và trời nhiều nắng.' }],
  },
  plain: {
    title: 'Lịch tàu Đà Nẵng – Huế',
    description: 'Giờ chạy tàu trong tuần, qua đèo Hải Vân.',
    sections: [{ text: 'Mỗi ngày có bốn chuyến, đi khoảng hai giờ rưỡi.' }],
  },
};

export function pageRoutes(app: Express, world: World) {
  const pictureOf = (name: string | undefined) => world.samples.find((sample) => sample.name === name);
  const addressOf = (file: string) => `${world.address}/media-store/${file}`;

  app.get('/pages/:name', ({ params }, response) => {
    const found = pages[params.name];
    if (!found) {
      response.status(params.name === 'broken' ? 500 : 404).send('');
      return;
    }
    const picture = pictureOf(found.picture);
    response.send(renderPage({ language: 'vi', ...found, image: picture && addressOf(picture.file) }));
  });

  /** Browsers may not read other sites. Only the pages above have a preview: nothing outside is fetched. */
  app.get('/preview', ({ query }, response) => {
    const link = text(query.url);
    const name = link.startsWith(`${world.address}/pages/`) ? link.split('/pages/')[1] : undefined;
    const found = pages[name ?? ''];
    if (!found) {
      response.json(null);
      return;
    }
    const picture = pictureOf(found.picture);
    const image = picture && { url: addressOf(picture.file), width: picture.width, height: picture.height };
    response.json({ title: found.title, description: found.description, image, link });
  });
}

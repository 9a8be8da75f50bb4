const escape = (text: string) => text.replace(/[&<>"]/g, (letter) => `&#${letter.charCodeAt(0)};`);

export type Page = {
  language: string;
  title: string;
  description: string;
  image?: string;
  sections: { heading?: string; text: string }[];
};

const style = `
  :root { color-scheme: light dark; }
  body { max-width: 40rem; margin: 0 auto; padding: 1.5rem 1.25rem 3rem; font: 1rem/1.6 system-ui, sans-serif; }
  h1 { font-size: 1.5rem; line-height: 1.3; }
  h2 { margin: 1.75rem 0 .25rem; font-size: 1.05rem; }
  p { margin: .25rem 0; }
  img { width: 100%; border-radius: .75rem; }
  .lead { opacity: .7; }`;

/** A readable page with the tags that link previews go by. */
export const renderPage = ({ language, title, description, image, sections }: Page) => `<!doctype html>
<html lang="${language}">
<head>
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width">
  <title>${escape(title)}</title>
  <meta property="og:title" content="${escape(title)}">
  <meta property="og:description" content="${escape(description)}">
  ${image ? `<meta property="og:image" content="${escape(image)}">` : ''}
  <style>${style}</style>
</head>
<body>
  <h1>${escape(title)}</h1>
  <p class="lead">${escape(description)}</p>
  ${image ? `<img src="${escape(image)}" alt="">` : ''}
  ${sections.map(({ heading, text }) => `${heading ? `<h2>${escape(heading)}</h2>` : ''}<p>${escape(text)}</p>`).join('\n  ')}
</body>
</html>`;

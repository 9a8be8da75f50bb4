import type { Express } from 'express';
import { PEOPLE } from '../accounts/samples.ts';
import { text } from '../text.ts';
import type { World } from '../world.ts';
import { renderPage } from './html.ts';
import { pageRoutes } from './pages.ts';
import { terms } from './terms.ts';
import { forecast } from './weather.ts';

const COLOURS = ['#E5823C', '#3D6BFF', '#2F8F6B', '#B5478A', '#5B7CFA'];

/** A disc with the first letter of a site's name. */
function favicon(domain: string) {
  const letter = /[a-z\d]/i.exec(domain.replace(/^(https?:\/\/)?(www\.)?/, ''))?.[0].toUpperCase() ?? '?';
  const colour = COLOURS[letter.charCodeAt(0) % COLOURS.length];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="64" height="64">
    <circle cx="32" cy="32" r="32" fill="${colour}"/>
    <text x="32" y="44" font-family="sans-serif" font-size="34" fill="#fff" text-anchor="middle">${letter}</text>
  </svg>`;
}

/** Stands in for what the app asks of the world: forecasts, web pages, the network probe. */
function routes(app: Express, world: World) {
  app.get('/weather/forecast', forecast);
  pageRoutes(app, world);

  app.all('/generate_204', (_, response) => void response.sendStatus(204));

  app.get('/s2/favicons', ({ query }, response) => {
    response.type('svg').send(favicon(text(query.domain)));
  });

  app.get('/web/terms/:language', ({ params }, response, next) => {
    const page = terms[params.language];
    if (page) response.send(renderPage(page));
    else next();
  });

  // Links to posts that people pass on.
  app.get('/web/post/:id', ({ params }, response) => {
    response.redirect(`${world.appAddress ?? world.address}/post/${Number(params.id)}`);
  });

  app.get('/app-config.json', (_, response) => {
    response.json({ values: { TAVURO_USER_IDS: String(PEOPLE.official) }, store: {} });
  });
}

export const outside = { routes };

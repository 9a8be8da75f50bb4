import L from 'leaflet';
import { Config } from '@/Config';
import { loadOutlines, type Outline } from './outlines';

const TILE = 256;
const LIGHT = { land: '#f2efe4', border: '#99aa88', grid: '#b5cbd8', text: '#6f8492' };
const DARK = { land: '#223333', border: '#667777', grid: '#3c5263', text: '#8799a6' };

function drawTile(
  context: CanvasRenderingContext2D,
  { x, y, z }: L.Coords,
  outlines: Outline[],
  colors: typeof LIGHT,
) {
  const pixels = context.canvas.width;
  const world = pixels * 2 ** z;
  const side = 1 / 2 ** z;
  context.setTransform(world, 0, 0, world, -x * pixels, -y * pixels);
  context.fillStyle = colors.land;
  context.strokeStyle = colors.border;
  context.lineWidth = pixels / TILE / world;
  for (const { path, left, top, right, bottom } of outlines) {
    const isInside = left < (x + 1) * side && right > x * side && top < (y + 1) * side && bottom > y * side;
    if (!isInside) continue;
    context.fill(path, 'evenodd');
    context.stroke(path);
  }
  const scale = pixels / TILE;
  context.setTransform(scale, 0, 0, scale, 0, 0);
  context.strokeStyle = colors.grid;
  context.lineWidth = 1;
  context.strokeRect(0, 0, TILE, TILE);
  const corner = L.CRS.EPSG3857.pointToLatLng(L.point(x * TILE, y * TILE), z);
  context.fillStyle = colors.text;
  context.font = '10px sans-serif';
  context.fillText(`${corner.lat.toFixed(3)}, ${corner.lng.toFixed(3)}`, 4, 12);
}

class OutlineLayer extends L.GridLayer {
  constructor(
    private readonly outlines: Outline[],
    private readonly colors: typeof LIGHT,
  ) {
    super();
  }

  override createTile(coords: L.Coords) {
    const canvas = document.createElement('canvas');
    canvas.width = TILE * devicePixelRatio;
    canvas.height = canvas.width;
    const context = canvas.getContext('2d');
    if (context) drawTile(context, coords, this.outlines, this.colors);
    return canvas;
  }
}

/** The configured tiles, or else coasts, borders and a grid of coordinates that need no network. */
export async function makeBaseLayer(isDark: boolean): Promise<L.Layer> {
  // Without "crossOrigin" no snapshot could be taken of the tiles.
  if (Config.MAP_TILES_URL) return L.tileLayer(Config.MAP_TILES_URL, { crossOrigin: true });
  return new OutlineLayer(await loadOutlines(), isDark ? DARK : LIGHT);
}

import type { Coords } from 'leaflet';

const TILE = 256;
const BLOCKS = 4;
const BLOCK = TILE / BLOCKS;

const LAND = '#f1efe9';
const PARK = '#d3e8cb';
const STREET = '#ffffff';

/** Parks keep their place and size on every zoom level; this one has them as large as its blocks. */
const PARK_ZOOM = 14;

const isPark = (column: number, row: number, zoom: number) => {
  const scale = 2 ** (zoom - PARK_ZOOM);
  const [x, y] = [Math.floor(column / scale), Math.floor(row / scale)];
  return (x * 7 + y * 13 + ((x * y) % 11)) % 9 === 0;
};

/**
 * One tile of a town that needs no network: blocks, streets and a few parks. Streets of a zoom level run on in
 * the next one, between whose blocks new ones appear.
 */
export const drawGround = ({ x, y, z }: Coords) => {
  const tile = document.createElement('canvas');
  const pen = tile.getContext('2d');
  tile.width = TILE;
  tile.height = TILE;
  if (!pen) return tile;

  for (let i = 0; i < BLOCKS; i += 1) {
    for (let j = 0; j < BLOCKS; j += 1) {
      pen.fillStyle = isPark(x * BLOCKS + i, y * BLOCKS + j, z) ? PARK : LAND;
      pen.fillRect(i * BLOCK, j * BLOCK, BLOCK, BLOCK);
    }
  }
  pen.fillStyle = STREET;
  for (let i = 0; i <= BLOCKS; i += 1) {
    const width = i % BLOCKS ? 4 : 10;
    pen.fillRect(i * BLOCK - width / 2, 0, width, TILE);
    pen.fillRect(0, i * BLOCK - width / 2, TILE, width);
  }
  return tile;
};

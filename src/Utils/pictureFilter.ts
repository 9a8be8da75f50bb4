import { files } from '@/Device/files';

/** Each orientation of a picture's metadata that is turned, as part of a filter command. */
const transposes = new Map([
  [6, ',transpose=1'],
  [8, ',transpose=2'],
  [3, ',transpose=2,transpose=2'],
]);

export const getTranspose = (orientation?: number) => transposes.get(orientation ?? 0) ?? '';

type EditedPicture = {
  width?: number;
  height?: number;
  /** Set when the picture is turned by a quarter turn. */
  rotation?: unknown;
  /** As `getTranspose` gives it. */
  transpose?: string;
  transformData?: {
    infoEdit?: {
      size?: { width?: number; height?: number };
      offset?: { x?: number; y?: number };
      filter?: { command?: string };
    };
  };
};

const wholeNumber = (value: unknown) => Math.floor(Number(value)) || 0;

// The command is read by a command line: nothing may end the quotes or name a file.
const isPlainFilter = (command: string) => /^[\w=:.,+-]+$/.test(command);

/** The command that exports an edited picture into the app's folder, without its input. */
export const getImageOutPutFilter = (media: EditedPicture) => {
  const width = wholeNumber(media.width);
  const height = wholeNumber(media.height);
  const { size, offset, filter } = media.transformData?.infoEdit ?? {};
  const turn = (across: number, down: number) => (media.rotation ? `${down}:${across}` : `${across}:${down}`);

  const scale = turn(width, height);
  const crop = turn(wholeNumber(size?.width ?? width), wholeNumber(size?.height ?? height));
  const corner = `${wholeNumber(offset?.x)}:${wholeNumber(offset?.y)}`;
  const effect = filter?.command && isPlainFilter(filter.command) ? `,${filter.command}` : '';
  const transpose = [...transposes.values()].find((known) => known === media.transpose) ?? '';

  const uri = `${files.documentFolder()}/Tavuro_${Date.now()}${width}${height}.jpeg`;
  return { command: `-vf "scale=${scale}${effect},crop=${crop}:${corner}"${transpose} -y ${uri}`, uri };
};

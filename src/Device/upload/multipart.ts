import type { UploadPart } from './types';

// As browsers do it: a quote or a line break would end the value or begin a header of its own.
const quoted = (text: string) => `"${text.replace(/"/g, '%22').replace(/\r/g, '%0D').replace(/\n/g, '%0A')}"`;

/** What stands before a part's bytes; a line break follows them. */
export function partHead(boundary: string, { name, filename, type }: UploadPart): string {
  return [
    `--${boundary}`,
    `Content-Disposition: form-data; name=${quoted(name)}; filename=${quoted(filename)}`,
    `Content-Type: ${type.replace(/[\r\n]/g, '')}`,
    '',
    '',
  ].join('\r\n');
}

export const bodyEnd = (boundary: string): string => `--${boundary}--\r\n`;

// Draws the sample pictures ahead of time: in a test they would cost its time limit.
import { readySamples } from './media/samples.ts';

await readySamples();

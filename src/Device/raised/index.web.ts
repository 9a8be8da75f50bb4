import type { Raised } from './types';

export const raised: Raised = {
  raise(view) {
    const element = view as unknown as HTMLElement | null;
    if (!element) return;
    const { bottom } = element.getBoundingClientRect();
    const parents: HTMLElement[] = [];
    // Each view is a layer of its own in a browser: whatever ends above the raised one has to come along.
    for (let parent = element.parentElement; parent; parent = parent.parentElement)
      if (parent.getBoundingClientRect().bottom < bottom) parents.push(parent);
    for (const parent of parents) parent.style.zIndex = '100';
    return () => parents.forEach((parent) => (parent.style.zIndex = ''));
  },
};

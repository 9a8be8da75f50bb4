import { Component, createRef, type ReactNode } from 'react';
import { View } from 'react-native';

import { getFrame, ListPlaceContext, type ListPlace } from '@/HOOK/useListPlace';

type Props = {
  /** What the content belongs to: a list draws one post after another with the same views. */
  of?: unknown;
  children?: ReactNode;
};

/**
 * Stands in a list around what appears, grows or goes. What is below it stays where it is on the screen: the
 * list scrolls by as much. A class can look right before a change: rows that only come and go are not measured.
 */
export class KeepBelow extends Component<Props> {
  static override contextType = ListPlaceContext;
  private box = createRef<View>();
  private measure = () => getFrame(this.box.current);

  override getSnapshotBeforeUpdate({ of }: Props) {
    return of === this.props.of ? (this.measure()?.height ?? null) : null;
  }

  override componentDidUpdate(_props: Props, _state: object, former: number | null) {
    const frame = former === null ? undefined : this.measure();
    const list = this.context as ListPlace | undefined;
    if (frame && frame.height !== former) list?.follow(frame.height - former!, frame.top);
  }

  override render() {
    return <View ref={this.box}>{this.props.children}</View>;
  }
}

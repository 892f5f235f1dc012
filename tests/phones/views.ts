/** A native view, as React Native asks for it. */
export interface View {
  tag: number;
  name: string;
  props: Record<string, any>;
  /** The component that hears of what happens to the view. */
  target: object;
  children: View[];
}

export const allIn = (view: View): View[] => [view, ...view.children.flatMap(allIn)];

export const textsIn = (view: View) => allIn(view).flatMap(({ props }): string[] => props.text ?? []);

import type { ReactElement } from "react";

/**
 * Around a text that can be selected or pressed. The phones' own selection and presses already work
 * inside rows and sheets that move, so nothing has to be added; the wrapper keeps one place for it.
 */
export const TypographyGestureDetector = ({ children }: { children: ReactElement }) => children;

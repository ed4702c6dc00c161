import type { ReactElement } from "react";

/**
 * Wraps texts that can be selected or pressed. Currently adds nothing, since native selection and presses already work
 * within moving rows and sheets.
 */
export const TypographyGestureDetector = ({ children }: { children: ReactElement }) => children;

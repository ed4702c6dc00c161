import type { PropsWithChildren } from "react";

/** Nobody looks at a browser's page from outside. */
export const Masked = ({ children }: PropsWithChildren) => children;

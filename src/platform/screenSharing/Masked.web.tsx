import type { PropsWithChildren } from "react";

/** Browser builds have no real screen sharing. */
export const Masked = ({ children }: PropsWithChildren) => children;

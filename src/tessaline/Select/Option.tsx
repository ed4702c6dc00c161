import type { OptionProps } from "./types";

/** One option of a `Select`, which reads its props and renders it. */
export const Option = ({ children }: OptionProps) => children;

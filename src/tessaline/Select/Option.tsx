import type { OptionProps } from "./types";

/** One choice of a `Select`, which reads it and draws it in its own way. */
export const Option = ({ children }: OptionProps) => children;

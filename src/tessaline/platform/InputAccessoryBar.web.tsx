import type { InputAccessoryBarProps } from "./InputAccessoryBar.types";

/** Browsers have their own row above the keyboard. */
export const InputAccessoryBar = (_props: InputAccessoryBarProps) => null;

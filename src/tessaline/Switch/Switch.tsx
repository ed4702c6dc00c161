import { plain } from "../plain";
import type { BaseSwitchProps, SwitchProps } from "./types";

export const BaseSwitch = ({ accessibilityLabel }: BaseSwitchProps) => plain(accessibilityLabel);
export const Switch = ({ label }: SwitchProps) => plain(label);

import { plain } from "../plain";
import type { CheckboxProps } from "./types";

export const Checkbox = ({ label }: CheckboxProps) => plain(label);

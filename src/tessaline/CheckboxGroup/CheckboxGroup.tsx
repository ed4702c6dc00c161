import { plain } from "../plain";
import type { CheckboxGroupProps } from "./types";

export const CheckboxGroup = ({ label, children }: CheckboxGroupProps) => plain(label, children);

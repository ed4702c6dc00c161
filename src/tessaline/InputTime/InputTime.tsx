import { plain } from "../plain";
import type { InputTimeProps } from "./types";

export const InputTime = ({ placeholder }: InputTimeProps) => plain(placeholder);

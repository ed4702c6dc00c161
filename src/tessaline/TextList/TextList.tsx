import { plain } from "../plain";
import type { TextListProps } from "./types";

export const TextList = ({ items }: TextListProps) => plain(items?.join(" • "));

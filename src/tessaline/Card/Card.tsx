import { plain } from "../plain";
import type { CardProps } from "./types";

export const Card = ({ header, children }: CardProps) => plain(header?.title, children);

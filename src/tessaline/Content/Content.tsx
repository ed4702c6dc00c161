import { plain } from "../plain";
import type { ContentProps } from "./types";

export const Content = ({ children }: ContentProps) => plain(null, children);

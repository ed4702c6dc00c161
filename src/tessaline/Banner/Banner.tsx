import { plain } from "../plain";
import type { BannerProps } from "./types";

export const Banner = ({ text, children }: BannerProps) => plain(text, children);

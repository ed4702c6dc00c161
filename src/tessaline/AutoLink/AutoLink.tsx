import { plain } from "../plain";
import type { AutoLinkProps, LinkProps } from "./types";

export const AutoLink = ({ children }: AutoLinkProps) => plain(children);
export const Link = ({ children }: LinkProps) => plain(children);

export { AutoLink, ComposeTextWithLinks } from "./AutoLink";
export { Link } from "./Link";
export type * from "./types";
export { useCreateLinkedText } from "./useCreateLinkedText";

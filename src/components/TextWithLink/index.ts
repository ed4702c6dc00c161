export { LINK_PLACEHOLDER, TextWithLink } from "./TextWithLink";

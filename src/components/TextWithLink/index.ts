export { LINK_PLACE, TextWithLink } from "./TextWithLink";

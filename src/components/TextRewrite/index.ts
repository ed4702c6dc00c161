export { MagicField } from "./MagicField";
export { TextRewriteError } from "./parseRewrittenText";
export { TextRewrite } from "./TextRewrite";

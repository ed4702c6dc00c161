export { FoldingBox } from "./FoldingBox";

export { TessalineProvider } from "./TessalineProvider";

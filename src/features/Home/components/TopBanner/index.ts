export { TopBanner } from "./TopBanner";

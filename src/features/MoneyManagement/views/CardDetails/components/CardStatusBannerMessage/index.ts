export { CardStatusBannerMessage } from "./CardStatusBannerMessage";

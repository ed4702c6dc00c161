export { DeepLinkProvider } from "./DeepLinkProvider";
export { linking } from "./linking";

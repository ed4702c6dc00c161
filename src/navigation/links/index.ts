export { DeepLinkProvider } from "./DeepLinkProvider";
export { IncomingLinks } from "./IncomingLinks";
export { linking } from "./linking";

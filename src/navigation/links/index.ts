export { DeepLinkProvider } from "./DeepLinkProvider";

export { DisclosureWebView } from "./DisclosureWebView";

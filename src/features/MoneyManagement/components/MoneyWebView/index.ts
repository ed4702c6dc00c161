export { MoneyWebView } from "./MoneyWebView";

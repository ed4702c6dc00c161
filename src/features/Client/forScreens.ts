/** For lazily loaded screens, unlike `index.ts`, which is loaded when the app starts. */
export { useClientViewPermissions, useTaxRates } from "./hooks";
export { ClientCreateFields } from "./views/ClientCreate/ClientCreateFields";
export { ClientHeader } from "./views/ClientView/ClientHeader";
export { ClientOverview } from "./views/ClientView/ClientOverview";
export { messages as clientViewMessages } from "./views/ClientView/messages";

export { CLIENT_QUERY, type ClientProperty, type ClientRecord } from "./clientQuery";
export { useClientAuthorizations } from "./useClientAuthorizations";
export { useClientLazyQuery, useClientQuery } from "./useClientQuery";
export { useClientContactDetailsQuery, useKnownClient } from "./useKnownClient";

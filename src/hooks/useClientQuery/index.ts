export { CLIENT_QUERY, type ClientProperty, type ClientRecord } from "./clientQuery";
export { useClientAuthorizations } from "./useClientAuthorizations";
export { useClientLazyQuery, useClientQuery, useClientWorkQuery } from "./useClientQuery";
export { useKnownClient } from "./useKnownClient";

export { CLIENT_QUERY, type ClientProperty, type ClientRecord } from "./clientQuery";
export { useCachedClient } from "./useCachedClient";
export { useClientAuthorizations } from "./useClientAuthorizations";
export { useClientLazyQuery, useClientQuery, useClientWorkQuery } from "./useClientQuery";

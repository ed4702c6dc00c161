const sessionKey = "";

/** Goes with sign-in and GraphQL requests. Empty until the device-risk service has a session. */
export const getSardineSessionKey = (): string => sessionKey;

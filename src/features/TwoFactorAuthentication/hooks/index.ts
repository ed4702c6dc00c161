export { useEnableTwoFactorAuthentication } from "./useEnableTwoFactorAuthentication";
export { useForgetOn2FASuccess, useOn2FASuccess } from "./useOn2FASuccess";
export { useSendVerificationCodeMutation } from "./useSendVerificationCodeMutation";
export { useSetTemporaryTwoFactorPhoneMutation } from "./useSetTemporaryTwoFactorPhoneMutation";
export { useSetupTFAClaim } from "./useSetupTFAClaim";
export { useSubmitVerificationCodeRequest } from "./useSubmitVerificationCodeRequest";

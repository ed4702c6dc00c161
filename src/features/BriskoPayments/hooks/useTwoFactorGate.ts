import { useNavigation, useRoute } from "@react-navigation/native";
import { useCallback } from "react";
import { useOn2FASuccess } from "@/features/TwoFactorAuthentication";
import {
	open,
	type RouteName,
	TWO_FACTOR_AUTHENTICATION_SETUP_VIEW_ROUTE,
	TWO_FACTOR_AUTHENTICATION_VIEW_ROUTE,
} from "@/navigation/routes";
import { useLatest } from "@/utils/useLatest";
import { useSetUpContext, useSetUpRefreshContext } from "../context";
import { useTwoFactorAuthorizationStatus } from "./useTwoFactorAuthorizationStatus";

interface TwoFactorStatus {
	is2FAVerified: boolean | null | undefined;
	/** Whether the user has a phone number for the codes. */
	is2FASetup: boolean;
	handle2FAVerified: () => void;
	handle2FAVerification: () => void;
	handle2FASetup: () => void;
}

export function checkTwoFactorStatusAndNavigate(status: TwoFactorStatus): void {
	if (status.is2FAVerified) status.handle2FAVerified();
	else if (status.is2FASetup) status.handle2FAVerification();
	else status.handle2FASetup();
}

/**
 * Returns a function that calls `onVerified` only after two-factor authentication: at once if it was passed recently, or
 * else after its screens have closed. Rejects if the service can't be reached.
 */
export function useTwoFactorGate() {
	const navigation = useNavigation();
	const routeName = useRoute().name as RouteName;
	const { getTwoFactorAuthorized } = useTwoFactorAuthorizationStatus();
	const { setOn2FASuccess } = useOn2FASuccess();
	const setUpStatus = useSetUpContext();
	const latestSetUpStatusRef = useLatest(setUpStatus);
	const { refetchOnce } = useSetUpRefreshContext();

	return useCallback(
		async (onVerified: () => void): Promise<void> => {
			const latestStatus = latestSetUpStatusRef.current;
			const isPhoneLoaded = latestStatus.contactInfo.verifiedPhone !== undefined;
			const [is2FAVerified, status] = await Promise.all([
				getTwoFactorAuthorized(),
				isPhoneLoaded ? latestStatus : refetchOnce(),
			]);
			if (is2FAVerified === undefined || status?.contactInfo.verifiedPhone === undefined)
				throw new Error("The service doesn't say who has to prove himself");
			const { phone, contactInfo } = status;
			if (!navigation.isFocused()) return;

			const returnAndContinue = () => {
				open(routeName);
				void refetchOnce();
				onVerified();
			};
			checkTwoFactorStatusAndNavigate({
				is2FAVerified,
				is2FASetup: Boolean(contactInfo.verifiedPhone),
				handle2FAVerified: onVerified,
				handle2FAVerification: () => {
					setOn2FASuccess(returnAndContinue);
					open(TWO_FACTOR_AUTHENTICATION_VIEW_ROUTE);
				},
				handle2FASetup: () => {
					const isSetup = true;
					setOn2FASuccess(returnAndContinue, isSetup);
					open(TWO_FACTOR_AUTHENTICATION_SETUP_VIEW_ROUTE, { phoneNumber: phone.raw ?? "" });
				},
			});
		},
		[navigation, routeName, getTwoFactorAuthorized, setOn2FASuccess, refetchOnce],
	);
}

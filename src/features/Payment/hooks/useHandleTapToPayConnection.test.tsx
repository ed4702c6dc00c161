import { act, renderHook } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { device } from "@/platform/device";
import type { CollectPaymentData, TapToPayPreloadedData } from "../types";
import { useHandleTapToPayConnection } from "./useHandleTapToPayConnection";

const TERMS_DECLINED = 2970;

it.each([
	["says so when the phone can't be readied", undefined, 1],
	["says nothing to whoever declines the terms", TERMS_DECLINED, 0],
])("%s", async (_, errorCode, times) => {
	jest.spyOn(device, "system").mockReturnValue("ios");
	const onConnectionFailed = jest.fn();
	const { result } = renderHook(
		() =>
			useHandleTapToPayConnection({
				collectPaymentData: { hasAcceptedTtpIosTos: false } as CollectPaymentData,
				isAdmin: true,
				preloadedData: { discoveredReader: { serialNumber: "1" } } as TapToPayPreloadedData,
				ensureConnection: () => Promise.reject(Object.assign(new Error("No"), { errorCode })),
				checkTapToPayPreconditions: async () => true,
				setShowMissingTtpIosConsentOverlay: jest.fn(),
				onConnectionFailed,
			}),
		{ wrapper: ({ children }) => <IntlProvider locale="en">{children}</IntlProvider> },
	);
	await act(async () => {
		expect(await result.current.prepareTapToPay()).toEqual({ success: false });
	});
	expect(onConnectionFailed).toHaveBeenCalledTimes(times);
});

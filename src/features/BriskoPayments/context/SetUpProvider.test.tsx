import { InMemoryCache } from "@apollo/client";
import { act, renderHook } from "@testing-library/react-native";
import { SetUpProvider, useSetUpRefreshContext } from "./SetUpProvider";
import {
	BRISKO_PAYMENTS_SET_UP_QUERY,
	useBriskoPaymentsSetUpQuery,
} from "./useBriskoPaymentsSetUpQuery";

const mockCache = new InMemoryCache();

jest.mock("@apollo/client/react", () => ({
	...jest.requireActual("@apollo/client/react"),
	useApolloClient: () => ({ cache: mockCache }),
}));
jest.mock("./useBriskoPaymentsSetUpQuery", () => ({
	...jest.requireActual("./useBriskoPaymentsSetUpQuery"),
	useBriskoPaymentsSetUpQuery: jest.fn(),
}));
jest.mock("../hooks/useSessionRiskEventMutation", () => ({
	useSessionRiskEventMutation: () => ({ recordSessionRiskEvent: async () => undefined }),
}));

const responseWith = (acceptedTos: boolean, nextRequiredAction: string | null) => ({
	data: { briskoPaymentsMobileSignUpProgress: { acceptedTos, nextRequiredAction } },
});

test("the consent given before the processor's page doesn't end the wait for its terms", async () => {
	jest.useFakeTimers();
	const refetch = jest
		.fn()
		.mockResolvedValueOnce(responseWith(false, "complete_hosted_onboarding"))
		.mockResolvedValueOnce(responseWith(false, "complete_hosted_onboarding"))
		.mockResolvedValue(responseWith(true, null));
	jest.mocked(useBriskoPaymentsSetUpQuery).mockReturnValue({
		...responseWith(false, "start_onboarding"),
		loading: false,
		refetch,
	} as never);
	const { result } = await renderHook(useSetUpRefreshContext, { wrapper: SetUpProvider });
	const status = await act(async () => {
		const polling = result.current.refetchSetUpData();
		await jest.advanceTimersByTimeAsync(5000);
		return polling;
	});
	expect(status.acceptedTos).toBe(true);
	expect(refetch).toHaveBeenCalledTimes(3);
});

test("a consent counts though the service has no record of a set-up yet", async () => {
	const data = { briskoPaymentsMobileSignUpProgress: null, user: null };
	mockCache.writeQuery({ query: BRISKO_PAYMENTS_SET_UP_QUERY, data });
	jest.mocked(useBriskoPaymentsSetUpQuery).mockReturnValue({ data, loading: false } as never);
	const { result } = await renderHook(useSetUpRefreshContext, { wrapper: SetUpProvider });
	result.current.updateSetUpStatus({ dataConsentAccepted: true });
	const cachedData = mockCache.readQuery({ query: BRISKO_PAYMENTS_SET_UP_QUERY });
	expect(cachedData?.briskoPaymentsMobileSignUpProgress).toMatchObject({
		dataConsentAccepted: true,
		acceptedTos: null,
	});
});

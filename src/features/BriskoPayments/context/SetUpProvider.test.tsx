import { act, renderHook } from "@testing-library/react-native";
import { SetUpProvider, useSetUpRefreshContext } from "./SetUpProvider";
import { useBriskoPaymentsSetUpQuery } from "./useBriskoPaymentsSetUpQuery";

jest.mock("@apollo/client/react", () => ({
	...jest.requireActual("@apollo/client/react"),
	useApolloClient: () => ({ cache: {} }),
}));
jest.mock("./useBriskoPaymentsSetUpQuery");
jest.mock("../hooks/useSessionRiskEventMutation", () => ({
	useSessionRiskEventMutation: () => ({ recordSessionRiskEvent: async () => undefined }),
}));

const answer = (acceptedTos: boolean, nextRequiredAction: string | null) => ({
	data: { briskoPaymentsMobileSignUpProgress: { acceptedTos, nextRequiredAction } },
});

test("the consent given before the processor's page doesn't end the wait for its terms", async () => {
	jest.useFakeTimers();
	const refetch = jest
		.fn()
		.mockResolvedValueOnce(answer(false, "complete_hosted_onboarding"))
		.mockResolvedValueOnce(answer(false, "complete_hosted_onboarding"))
		.mockResolvedValue(answer(true, null));
	jest
		.mocked(useBriskoPaymentsSetUpQuery)
		.mockReturnValue({ ...answer(false, "start_onboarding"), loading: false, refetch } as never);
	const { result } = await renderHook(useSetUpRefreshContext, { wrapper: SetUpProvider });
	const status = await act(async () => {
		const asked = result.current.refetchSetUpData();
		await jest.advanceTimersByTimeAsync(5000);
		return asked;
	});
	expect(status.acceptedTos).toBe(true);
	expect(refetch).toHaveBeenCalledTimes(3);
});

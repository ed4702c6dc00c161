import { act, renderHook } from "@testing-library/react-native";
import { pause } from "@/utils/pause";
import { requestTimings } from "@/utils/unconfirmedRequests";
import { useCreateAccount } from ".";

const mockLogin = jest.fn();
jest.mock("@/modules/Authentication/hooks", () => ({ useLogin: () => mockLogin }));

test("while an account is being created on a slow line, nobody signs in beside it", async () => {
	requestTimings.responseTimeoutMs = 20;
	const session = { userId: "1" } as never;
	const sendRequest = () => pause(100).then(() => session);
	const { result } = renderHook(useCreateAccount);
	const attempt = { login: "ana@lawns.example", password: "garden-gate", sendRequest };
	expect(await act(() => result.current(attempt))).toBe(session);
	expect(mockLogin).not.toHaveBeenCalled();
});

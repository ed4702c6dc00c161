import { attemptsOnPhone } from "@/hooks/useSaveOnce";

const presses = attemptsOnPhone("moneyApplication");

/**
 * What "Apply Now" on this phone has left unanswered. Without it nobody asks the bank for an account: who only
 * looks, whose account was closed or whose application was declined, hasn't applied.
 */
export const application = {
	isOpen: (): boolean => presses.read().length > 0,
	begin: (): void => presses.write([{ input: null, sentAt: new Date() }]),
	end(): void {
		if (application.isOpen()) presses.write([]);
	},
};

import { emit, raise, setup, stateIn } from "xstate";

type SpeakingEvent = {
	type:
		| "input.user.speech.detected"
		| "input.user.speech.ended"
		| "input.agent.speech.detected"
		| "input.agent.speech.ended"
		| "conversation.break.signal"
		| "user.speaking.started"
		| "agent.speaking.started"
		| "agent.speaking.stopped"
		| "interruptPermission.reset";
};

/**
 * Tracks who is speaking, to find a quiet moment after a task. Emits "interrupt.ready" when a task was
 * finished, the assistant has been silent for eight seconds, and nobody has spoken since.
 */
export const SpeakingStateMachine = setup({
	types: {
		events: {} as SpeakingEvent,
		emitted: {} as { type: "interrupt.ready" },
	},
	delays: {
		userSpeakingTimeout: 30_000,
		agentSpeakingTimeout: 30_000,
		timeBeforeInterruptingConversation: 8000,
	},
	guards: { isAppropriateTimeToInterrupt: stateIn({ interruptPermission: "granted" }) },
	actions: { emitAppropriateTimeToInterrupt: emit({ type: "interrupt.ready" }) },
}).createMachine({
	id: "speakingState",
	type: "parallel",
	states: {
		user: {
			initial: "silent",
			states: {
				silent: {
					on: {
						"input.user.speech.detected": {
							target: "speaking",
							actions: raise({ type: "user.speaking.started" }),
						},
					},
				},
				speaking: {
					on: {
						"input.user.speech.detected": { target: "speaking", reenter: true },
						"input.user.speech.ended": "silent",
					},
					after: { userSpeakingTimeout: "silent" },
				},
			},
		},
		agent: {
			initial: "silent",
			states: {
				silent: {
					on: {
						"input.agent.speech.detected": {
							target: "speaking",
							actions: raise({ type: "agent.speaking.started" }),
						},
					},
				},
				speaking: {
					on: {
						"input.agent.speech.detected": { target: "speaking", reenter: true },
						"input.agent.speech.ended": {
							target: "silent",
							actions: raise({ type: "agent.speaking.stopped" }),
						},
					},
					after: {
						agentSpeakingTimeout: {
							target: "silent",
							actions: raise({ type: "agent.speaking.stopped" }),
						},
					},
				},
			},
		},
		agentLull: {
			initial: "none",
			states: {
				none: { on: { "agent.speaking.stopped": "inProgress" } },
				inProgress: {
					on: { "user.speaking.started": "none", "agent.speaking.started": "none" },
					after: {
						timeBeforeInterruptingConversation: [
							{
								guard: "isAppropriateTimeToInterrupt",
								target: "none",
								actions: [
									"emitAppropriateTimeToInterrupt",
									raise({ type: "interruptPermission.reset" }),
								],
							},
							{ target: "none" },
						],
					},
				},
			},
		},
		interruptPermission: {
			initial: "none",
			states: {
				none: { on: { "conversation.break.signal": "granted" } },
				granted: {
					on: { "user.speaking.started": "none", "interruptPermission.reset": "none" },
				},
			},
		},
	},
});

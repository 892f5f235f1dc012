import type { Picture } from './picture';

interface Question {
  picture: Picture;
}

type Asked<Q> = MessageEvent<{ question: Q; port: MessagePort }>;

/** Puts questions about pictures to a worker until the signal ends it. Once it fails, they stay without an answer. */
export function startThread<Q extends Question, Answer>(worker: Worker, signal: AbortSignal) {
  const failure = new Promise<never>((_, reject) => {
    worker.onerror = (event) => {
      event.preventDefault();
      reject(new Error(event.message));
    };
    signal.addEventListener('abort', () => {
      worker.terminate();
      reject(signal.reason);
    });
  });
  const ask = (question: Q) =>
    new Promise<Answer>((resolve) => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = ({ data }) => {
        port1.close();
        resolve(data);
      };
      worker.postMessage({ question, port: port2 }, [question.picture.image, port2]);
    });
  return { ask, failure };
}

/** The worker's side. An answer that is a picture is handed over, not copied. */
export function answerWith<Q extends Question, Answer>(answer: (question: Q) => Answer | Promise<Answer>) {
  self.addEventListener('unhandledrejection', (event) => {
    event.preventDefault();
    // This is what the page hears of.
    reportError(event.reason);
  });
  self.onmessage = async ({ data: { question, port } }: Asked<Q>) => {
    const answered = await answer(question);
    question.picture.image.close();
    port.postMessage(answered, answered instanceof ImageBitmap ? [answered] : []);
  };
}

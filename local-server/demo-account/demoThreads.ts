import type { AccountWriter } from './accountWriter';

interface DemoThread {
  subject: string;
  read: boolean;
  readOnly: boolean;
  language: string;
  messages: ({ time: string; button?: string[] } & ({ user: string } | { velora: string }))[];
}

/** One conversation that can be answered, and an announcement that can't. */
export function demoThreads({ day }: Pick<AccountWriter, 'day'>): DemoThread[] {
  return [
    {
      subject: 'Welcome to Velora',
      read: true,
      readOnly: true,
      language: 'en',
      messages: [
        {
          velora:
            'Your routine is ready.\n![A shelf with three products](/pictures/scenes/first-routine.svg)\nHave a look at it!',
          time: day(30).toISOString(),
          button: ['RoutinesStack', 'RoutineBuilderStack'],
        },
      ],
    },
    {
      subject: 'Which sunscreen under make-up?',
      read: false,
      readOnly: false,
      language: 'en',
      messages: [
        { user: 'Does a gel sunscreen work under foundation?', time: day(3, 19, 12).toISOString() },
        { velora: 'Yes. Give it five minutes to settle first.', time: day(2, 10, 40).toISOString() },
      ],
    },
  ];
}

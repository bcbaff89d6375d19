/** For work that goes on by itself and shouldn't keep anybody; a failure of it ends the waiting, too. */
export const waitAtMost = (milliseconds: number, work: Promise<unknown>): Promise<void> =>
  new Promise((resolve) => {
    const timer = setTimeout(resolve, milliseconds);
    const finish = () => {
      clearTimeout(timer);
      resolve();
    };
    work.then(finish, finish);
  });

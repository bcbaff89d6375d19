const PAUSE_IN_MILLISECONDS = 30_000;

/** Says now and then how far a long run is, in lines that are readable in a log, too. */
module.exports = class ProgressReporter {
  lastLineAt = Date.now();

  constructor(_jestConfig, { name }) {
    this.name = name;
  }

  onTestResult(
    _test,
    _result,
    { testResults, numTotalTestSuites, numPassedTests, numFailedTests },
  ) {
    if (Date.now() - this.lastLineAt < PAUSE_IN_MILLISECONDS) return;
    this.lastLineAt = Date.now();
    const files = `${testResults.length} of ${numTotalTestSuites} files`;
    console.log(
      `…      ${this.name}: ${files}, ${numPassedTests} passed, ${numFailedTests} failed`,
    );
  }
};

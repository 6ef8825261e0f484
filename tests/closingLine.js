/** Ends a run of jest or Playwright with one plain line that says how many tests ran. */
module.exports = class ClosingLine {
  outcomes = new Map();

  onRunComplete(_, { numPassedTests, numFailedTests }) {
    console.log(`${numPassedTests} passed, ${numFailedTests} failed`);
  }

  onTestEnd(test) {
    this.outcomes.set(test.id, test.ok());
  }

  onEnd() {
    const passed = [...this.outcomes.values()].filter(Boolean).length;
    console.log(`${passed} passed, ${this.outcomes.size - passed} failed`);
  }
};

/** Each option with its votes, and their share of all in percent. */
export const countVotes = <Option extends object>(options: Option[], votesOf: (option: Option) => number) => {
  const totalVotes = options.reduce((sum, option) => sum + votesOf(option), 0)
  return {
    totalVotes,
    options: options.map(option => ({
      ...option,
      totalVotes: votesOf(option),
      totalVotesInPercentage: totalVotes && (100 * votesOf(option)) / totalVotes,
    })),
  }
}
